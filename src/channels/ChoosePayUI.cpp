/*
 * Describes the payment chooser: a ChoosePayUI window, the PaySelect entries that stand for single
 * solutions, and the event type that goes with them. The window works on a whole PaySolutionList,
 * an entry on one PayData.
 */
#include "channels/ChoosePayUI.h"

DESCRIBE(PaySelectEvent, NewBaseEvent) {}

// Label and OnClickHandler are listed by name, so the lists must follow a rename.
DESCRIBE(PaySelect, NewEventDispatcher) {
  PARTS(Label);
  HANDLERS(OnClickHandler);
}

void PaySelect::init(const std::shared_ptr<QuvSP::PayData>& /*solution*/) { NOT_BUILT(); }

void PaySelect::Clear() { NOT_BUILT(); }

void PaySelect::OnClickHandler() { NOT_BUILT(); }

DESCRIBE(ChoosePayUI, Component) {
  PARTS(SelectPrefab, PrefabRoot, BtnClose, Title, BG, Mask);
  HANDLERS(OnClickCloseHandler);
}

void ChoosePayUI::Open(const ResultHandler& /*handler*/,
                       const QuvSP::PaySolutionList& /*solutions*/) {
  NOT_BUILT();
}

void ChoosePayUI::OnClickCloseHandler() { NOT_BUILT(); }

void ChoosePayUI::onWake() { NOT_BUILT(); }

void ChoosePayUI::CreateUI() { NOT_BUILT(); }

// Takes the same handler and solutions as Open, in the same order.
void ChoosePayUI::InitComplex(const ResultHandler& /*handler*/,
                              const QuvSP::PaySolutionList& /*solutions*/) {
  NOT_BUILT();
}

void ChoosePayUI::Clear() { NOT_BUILT(); }

void ChoosePayUI::setVisible(bool /*shown*/) { NOT_BUILT(); }
