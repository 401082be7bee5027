/*
 * Lets the player pick one of several ways to pay and hands the pick to a waiting handler. Open
 * decides whether a pop-up is needed; if so, CreateUI makes it once and InitComplex fills it with
 * buttons. A click travels as a PaySelectEvent from the button to the pop-up, which empties itself
 * and then calls the handler. Button list and frame size change together, so the old buttons are
 * cleared before new ones are added.
 */
#include "channels/payment/ChoosePayUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/windows/PrefabAssets.h"

DESCRIBE(PaySelectEvent, NewBaseEvent) {}

DESCRIBE(PaySelect, NewEventDispatcher) {
  PARTS(Label);
  HANDLERS(OnClickHandler);
}

void PaySelect::init(const std::shared_ptr<QuvSP::PayData>& solution) {
  payData = solution;
  Label->text(Conf::LangMappingKeys::GetStringEx(solution->alias));
}

void PaySelect::Clear() { payData = nullptr; }

void PaySelect::OnClickHandler() {
  DispatchEvent(std::make_shared<PaySelectEvent>(PaySelectEvent::CLICK));
}

DESCRIBE(ChoosePayUI, Component) {
  PARTS(SelectPrefab, PrefabRoot, BtnClose, Title, BG, Mask);
  HANDLERS(OnClickCloseHandler);
}

void ChoosePayUI::Open(const ResultHandler& handler, const QuvSP::PaySolutionList& solutions) {
  if (!solutions) return;
  // With fewer than two solutions there is no pop-up: the handler runs before Open returns, with
  // the single solution, or with null for an empty list.
  if (solutions->size() < 2) return handler(solutions->empty() ? nullptr : solutions->front());
  CreateUI();
  (*live<ChoosePayUI>)->InitComplex(handler, solutions);
}

void ChoosePayUI::CreateUI() {
  // A pop-up that is still alive is used again. For a new one, onWake sets the live pointer, which
  // Open follows right after this call.
  if (*live<ChoosePayUI>) return;
  Node* const parent = SnsGlobal::instance()->popupTips->node().parent();
  Node* const made = Node::instantiate(PrefabAssets::Instance()->PrefabChoosePay, parent);
  made->localPosition({});
  made->localScale(Vec3::one());
}

void ChoosePayUI::onWake() {
  *live<ChoosePayUI> = this;
  setVisible(false);
}

void ChoosePayUI::setVisible(bool shown) {
  for (const Ref<Node>& part : {BtnClose, Title, Mask, BG}) part->active(shown);
  PrefabRoot->node().active(shown);
}

// How much higher the frame is than for one line of buttons.
static Vec3 growth(const Grid& grid, std::size_t buttons) {
  // Lines beyond the first: 7 buttons at 3 a line give (7 - 1) / 3 = 2, and 3 buttons give 0. The
  // conditions also keep a perLine of 0 out of the division.
  const int lines = grid.perLine > 0 && buttons > 1 ? (int(buttons) - 1) / grid.perLine : 0;
  return {0, lines * grid.cellHeight, 0};
}

void ChoosePayUI::InitComplex(const ResultHandler& handler,
                              const QuvSP::PaySolutionList& solutions) {
  Clear();
  setVisible(true);
  const auto choose = [this](const std::shared_ptr<NewBaseEvent>& evt) {
    // Taken out first, so a second click finds no handler and one opening gives at most one
    // result.
    const ResultHandler waiting = std::exchange(mResultHandler, nullptr);
    if (!waiting) return;
    // Copied before Clear, which empties the button's payData and destroys its node.
    const auto chosen = static_cast<PaySelect*>(evt->target.get())->PayData();
    Clear();
    // Comes last, so a handler that opens the pop-up again finds it already emptied.
    waiting(chosen);
  };
  for (const auto& solution : *solutions) {
    PaySelect* const button = Node::instantiate(SelectPrefab.get(), &PrefabRoot->node());
    button->node().active(true);
    button->node().localPosition({});
    button->node().localScale(Vec3::one());
    button->init(solution);
    button->AddEventListener(PaySelectEvent::CLICK,
                             NewEventDispatcher::NewEventDelegate(this, choose));
    btnLists.push_back(button);
  }
  Grid& grid = *PrefabRoot;
  grid.layoutWanted = true;
  BG->localScale(BG->localScale() + growth(grid, btnLists.size()));
  Vec3 place = grid.node().localPosition();
  // Half the way from the first to the last cell of a full line, to the left: 3 cells of width 100
  // give -0.5 * 100 * 2 = -100.
  place.x = -0.5f * grid.cellWidth * float(grid.perLine - 1);
  grid.node().localPosition(place);
  mResultHandler = handler;
}

void ChoosePayUI::Clear() {
  // Takes back what InitComplex added to the frame, so it has to run while btnLists still holds
  // the old buttons. With no buttons it subtracts nothing.
  BG->localScale(BG->localScale() - growth(*PrefabRoot, btnLists.size()));
  for (const Ref<PaySelect>& button : btnLists) {
    button->RemoveEventListeners(PaySelectEvent::CLICK);
    button->Clear();
    button->node().destroy();
  }
  btnLists.clear();
  setVisible(false);
}

void ChoosePayUI::OnClickCloseHandler() { Clear(); }
