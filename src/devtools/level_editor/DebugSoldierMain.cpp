/*
 * Turns the troops of the selected castle into cards and the cards back into troops. OnClickGet
 * reads the castle's list, makes a card for each entry and remembers the castle; the handlers of a
 * card then change only the card's own fields. OnClickOK builds a new list from those fields and
 * hands it to the remembered castle, so edits stay in the panel until then.
 */
#include "devtools/level_editor/DebugSoldierMain.h"

#include "base/buildings/EmpireCastle.h"
#include "battle/units/ArmyData.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/TextInput.h"
#include "game/objects/QELObjectID.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(DebugSoldierCard, Component) {
  PARTS(soldierList, lblNum, lblLevel, SoldierType, SoldierNum, SoldierLevel);
  HANDLERS(OnSelectionChange, OnSubmitLevel, OnSubmitNum, OnClickRemove);
}

void DebugSoldierCard::InitDebugSoldierCard(DebugSoldierMain* mainScript, int type, int num,
                                            int level) {
  mMainScript = mainScript;
  SoldierType = type;
  SoldierNum = num;
  SoldierLevel = level;
  // The list begins with AID_Footman, so the offset from it is the item: with 202 for the first
  // troop, type 204 selects item 2.
  soldierList->index(type - AID_Footman);
  lblNum->text(std::to_string(num));
  lblLevel->text(std::to_string(level));
}

void DebugSoldierCard::OnSelectionChange(const std::string& select) {
  const auto& names = soldierList->items;
  const auto found = std::ranges::find(names, select);
  // The way back from item to type. A text that is not in the list counts as item 0, since the
  // distance to the end would give a type one past the last.
  SoldierType = AID_Footman + (found == names.end() ? 0 : static_cast<int>(found - names.begin()));
}

void DebugSoldierCard::OnSubmitLevel(const std::string& input) { text::parse(input, SoldierLevel); }

void DebugSoldierCard::OnSubmitNum(const std::string& input) { text::parse(input, SoldierNum); }

// The card hands over its node because the panel must also drop it from cardList.
void DebugSoldierCard::OnClickRemove() { mMainScript->OnClickRemove(&node()); }

DESCRIBE(DebugSoldierMain, Component) {
  PARTS(soldierInfo, card, grid);
  HANDLERS(OnClickGet, OnClickOK, OnClickAdd, OnClickRemove);
}

static EmpireCastle* selectedCastle() {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  const Ref<Node> selected = scene->Selected();
  const auto* object = selected ? selected->get<QELObject>() : nullptr;
  if (!object) return nullptr;
  // The cast gives null for an object of another kind as well as for none, so callers need a
  // single check.
  return dynamic_cast<EmpireCastle*>(scene->GetObjectFromID(object->uID, false).get());
}

void DebugSoldierMain::AddCard(int type, int num, int level) {
  Node* const made = Node::instantiate(card.get(), &grid->node());
  made->active(true);
  auto* const added = made->get<DebugSoldierCard>();
  // OnClickOK and RemoveAll go by this list alone: a card missing from it would be neither stored
  // nor taken away.
  cardList.push_back(added);
  added->InitDebugSoldierCard(this, type, num, level);
  grid->layoutWanted = true;
}

void DebugSoldierMain::OnClickGet() {
  RemoveAll();
  EmpireCastle* const castle = selectedCastle();
  if (!castle) {
    soldierInfo->text("Empty");
    return;
  }
  edited = castle;
  for (const auto& troops : castle->militaryList()) {
    AddCard(troops->avatar_id, troops->num(), troops->level);
  }
  soldierInfo->text(fmt::format("{}/{}", castle->curHoursed(), castle->housingSpace()));
}

void DebugSoldierMain::OnClickOK() {
  const EmpireCastle* const castle = selectedCastle();
  if (!castle) return;
  EmpireCastle::ArmyList troops;
  for (const Ref<DebugSoldierCard>& each : cardList) {
    // Each card gets an ArmyData of its own, so the new list shares no entry with the one the
    // castle had.
    ArmyData& entry = *troops.emplace_back(std::make_shared<ArmyData>());
    entry.avatar_id = each->SoldierType;
    entry.num(each->SoldierNum);
    entry.level = each->SoldierLevel;
  }
  if (edited) edited->militaryList(troops);
  soldierInfo->text(fmt::format("1/{}", castle->housingSpace()));
}

void DebugSoldierMain::OnClickAdd() { AddCard(AID_Footman, 1, 1); }

void DebugSoldierMain::OnClickRemove(Node* removeCard) {
  // Comes before destroy, because the component is looked up through the node.
  std::erase(cardList, removeCard->get<DebugSoldierCard>());
  removeCard->destroy();
  run(LayOutLater());
}

Routine DebugSoldierMain::LayOutLater() {
  co_await seconds(0.3f);
  grid->layoutWanted = true;
}

void DebugSoldierMain::Clear() {
  RemoveAll();
  if (edited) edited->militaryList({});
}

void DebugSoldierMain::RemoveAll() {
  for (const Ref<DebugSoldierCard>& each : cardList) each->node().destroy();
  cardList.clear();
}
