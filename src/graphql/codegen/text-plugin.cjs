module.exports.plugin = (schema, documents, { text }) => text;
