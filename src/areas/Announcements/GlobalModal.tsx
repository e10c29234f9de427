import { createElement, useState } from 'react';

import { getGlobalModals, type GlobalModalComponent } from '../../navigation/globalModal';
import type { ScreenProps } from '../../navigation/router/navigator';
import { useArrival } from '../../platform/laterCode';
import { ownValue } from '../../sdui/json';
import { NotBuiltPage } from '../notBuilt';

type ModalProps = { load: () => Promise<GlobalModalComponent>; onExit: () => void };

const Modal = ({ load, onExit }: ModalProps) => {
  const [loading] = useState(load);
  const Content = useArrival(loading);
  return Content ? createElement(Content, { onExit }) : null;
};

/** What lies over the whole app: the areas say what each type is. */
export const GlobalModal = ({ navigation }: ScreenProps<'GlobalModal'>) => {
  const modalType = navigation.getParam('modalType');
  if (!modalType) return null;
  const load = ownValue(getGlobalModals(), modalType);
  if (!load) return <NotBuiltPage navigation={navigation} />;
  return <Modal key={modalType} load={load} onExit={navigation.goBack} />;
};
