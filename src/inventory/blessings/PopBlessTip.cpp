/*
 * Asks once and then destroys itself: OK hands the price and the state of the check box to the
 * handler, cancel just closes.
 */
#include "inventory/blessings/PopBlessTip.h"

#include "engine/object/Node.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/UiCamera.h"

DESCRIBE(PopBlessTip, Component) {
  PARTS(LabTitle, LabMsg, ckNoTip);
  HANDLERS(onClickOK, onClickCancel);
}

void PopBlessTip::init(const ResultHandler& handler, int price, const std::string& title,
                       const std::string& message) {
  UiCamera::asks(node());
  resultHandler = handler;
  gem = price;
  LabTitle->text(title);
  LabMsg->text(message);
}

void PopBlessTip::onClickOK() {
  // Must run before onClickCancel(), which drops the handler and destroys the node.
  resultHandler(gem, ckNoTip->checked());
  onClickCancel();
}

void PopBlessTip::onClickCancel() {
  resultHandler = nullptr;
  node().destroy();
}
