/*
 * Asks LocalStorageUtility for the device id at each click and keeps no copy; an empty id is shown
 * as a message.
 */
#include "devtools/panels/UILocalStorage.h"

#include "boot/login/LocalStorageUtility.h"
#include "engine/widgets/Label.h"

using ZVTools::LocalStorageUtility;

DESCRIBE(UILocalStorage, Component) {
  PARTS(txtDevice);
  HANDLERS(OnReadClick, OnClearClick);
}

void UILocalStorage::OnReadClick() {
  const std::string id = LocalStorageUtility::Instance()->ReadDeviceFromDoc();
  txtDevice->text(id.empty() ? "DeviceID not found!" : id);
}

// The label keeps its old text until the next read.
void UILocalStorage::OnClearClick() { LocalStorageUtility::Instance()->ClearDeviceID(); }
