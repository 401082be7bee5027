#include "heroes/crafting/UIBrokenRef.h"

DESCRIBE(UIBrokenRef, Component) { PARTS(uiRef, txtNum, root); }

void UIBrokenRef::setVisible(bool /*visible*/) { NOT_BUILT(); }

Ref<UIResouceRef> UIBrokenRef::CreateBrokenResouce(Resource /*type*/) { NOT_BUILT(); }

void UIBrokenRef::destroyResouceRef() { NOT_BUILT(); }

void UIBrokenRef::SetResConf(const Resouce_BreakdownConfig* /*rcc*/) { NOT_BUILT(); }

void UIBrokenRef::refresh() { NOT_BUILT(); }
