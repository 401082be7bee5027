/*
 * Describes two hint types, both children of QELObjectUI without fields of their own. OperateHint
 * is global, while TextEffectHint belongs to the namespace QuvUI and has to be named with it from
 * outside.
 */
#include "game/OperateHint.h"

DESCRIBE(OperateHint, QELObjectUI) {}

void OperateHint::Init(float /*yOffset*/, const std::string& /*content*/) { NOT_BUILT(); }

void OperateHint::UpdateWorldPos() { NOT_BUILT(); }

void OperateHint::Clear() { NOT_BUILT(); }

namespace QuvUI {

DESCRIBE(TextEffectHint, QELObjectUI) {}

Ref<TextEffectHint> TextEffectHint::NewHint(Node* /*object*/, float /*yOffset*/,
                                            const std::string& /*text*/) {
  NOT_BUILT();
}

void TextEffectHint::Init(float /*yOffset*/, const std::string& /*text*/) { NOT_BUILT(); }

void TextEffectHint::Clear() { NOT_BUILT(); }

}  // namespace QuvUI
