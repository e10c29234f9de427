import { createElement, useEffect, useEffectEvent, useRef, useState } from 'react';

import { getGlobalModals, type GlobalModalComponent, isModalType } from '../../navigation/globalModal';
import type { ScreenProps } from '../../navigation/router/navigator';
import { ownValue } from '../../utils/json';
import { usePromise } from '../../utils/lazyCode';
import { LateLoadingModal } from './modals/LateLoadingModal';

type ModalProps = { load: () => Promise<GlobalModalComponent>; onExit: () => void };

const Modal = ({ load, onExit }: ModalProps) => {
  const [loading] = useState(load);
  const Content = usePromise(loading);
  return Content ? createElement(Content, { onExit }) : <LateLoadingModal after={1000} handleExit={onExit} />;
};

/** Closes the page at once: the service can open it without a valid modal type. */
const Leave = ({ onExit }: { onExit: () => void }) => {
  const leave = useEffectEvent(onExit);
  useEffect(() => leave(), []);
  return null;
};

/** Modal over the whole app. The areas register a component for each type. */
export const GlobalModal = ({ navigation }: ScreenProps<'GlobalModal'>) => {
  const modalType = navigation.getParam('modalType');
  const load = isModalType(modalType) && ownValue(getGlobalModals(), modalType);
  const latest = useRef(modalType);
  useEffect(() => {
    latest.current = modalType;
  }, [modalType]);
  // A link can replace a modal that is still sliding away. Its exit must not close the new one.
  const exit = () => {
    if (latest.current === modalType) navigation.goBack();
  };
  if (!load) return <Leave onExit={navigation.goBack} />;
  return <Modal key={modalType} load={load} onExit={exit} />;
};
