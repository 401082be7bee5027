#include "devtools/panels/UILocalStorage.h"

DESCRIBE(UILocalStorage, Component) {
  PARTS(txtDevice);
  HANDLERS(OnReadClick, OnClearClick);
}

void UILocalStorage::OnReadClick() { NOT_BUILT(); }

void UILocalStorage::OnClearClick() { NOT_BUILT(); }
