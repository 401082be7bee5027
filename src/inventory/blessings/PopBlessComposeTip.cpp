/*
 * Shows the question and reports the answer as an event, without composing anything itself. Which
 * init() was called decides the event sent on OK: VIP_COMPOSE for all at once, COMPOSE for a pair.
 * The dialog stays open after either button until Clear() is called.
 */
#include "inventory/blessings/PopBlessComposeTip.h"

#include "config/modes/BlessingData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "inventory/blessings/BlessingItemData.h"
#include "inventory/blessings/BlessingTexts.h"
#include "inventory/blessings/BlessingUI.h"
#include "l10n/LangMappingKeys.h"
#include "ui/events/HoroscopeItemEvent.h"

using Conf::LangMappingKeys;

namespace {

// Expects channels from 0 to 1 and cuts off fractions: 1 gives FF, 0.5 gives 127 and so 7F.
std::string markupOf(Color color) {
  const auto channel = [](float share) { return static_cast<int>(share * 255); };
  return fmt::format("[{:02X}{:02X}{:02X}]", channel(color.r), channel(color.g), channel(color.b));
}

// Its name in its colour, between white brackets.
std::string titleOf(const BlessingItemData& item) {
  // The quality in the config row wins; the item's own is used if there is no row.
  const auto row = BlessingTexts::rowOf(item);
  const Color color = BlessingUI::GetBlessingColor(row ? row->quality : item.quality);
  return "[FFFFFF][" + markupOf(color) + BlessingTexts::nameOf(item) + "[FFFFFF]]";
}

// What the other blessing gains: 30 collected plus 100 from the table for its level makes 130.
int worthOf(const BlessingItemData& item) {
  return item.exp + BlessingTexts::experience(item.quality, "LV_EAT_", item.level);
}

}  // namespace

DESCRIBE(PopBlessComposeTip, NewEventDispatcher) {
  PARTS(LabTitle, LabMsg);
  HANDLERS(onClickOK, onClickCancel);
}

// Both guids are emptied, so that none of an earlier pair is left to read.
void PopBlessComposeTip::init(int /*quality*/) {
  usedGuid.clear();
  targetGuid.clear();
  isVip = true;
  LabTitle->text(LangMappingKeys::MSG_BLESS_COMPOSE_TIP_TITLE());
  LabMsg->text(LangMappingKeys::MSG_BLESS_VIP_COMPOSE_TIP_MSG());
}

void PopBlessComposeTip::init(const std::shared_ptr<BlessingItemData>& used,
                              const std::shared_ptr<BlessingItemData>& target) {
  usedGuid = used->item_guid;
  targetGuid = target->item_guid;
  isVip = false;
  LabTitle->text(LangMappingKeys::MSG_BLESS_COMPOSE_TIP_TITLE());
  // The better one takes in the other.
  const bool grows = target->quality >= used->quality;
  // With equal quality the target stays. Only the text swaps the two: UsedGuid() and TargetGuid()
  // keep the order in which they were given.
  const BlessingItemData& stays = grows ? *target : *used;
  const BlessingItemData& goes = grows ? *used : *target;
  LabMsg->text(text::format(LangMappingKeys::MSG_BLESS_COMPOSE_TIP_MSG(),
                            {titleOf(stays), titleOf(goes), std::to_string(worthOf(goes))}));
}

void PopBlessComposeTip::onClickOK() {
  DispatchEvent(std::make_shared<HoroscopeItemEvent>(isVip ? HoroscopeItemEvent::VIP_COMPOSE
                                                           : HoroscopeItemEvent::COMPOSE));
}

void PopBlessComposeTip::onClickCancel() {
  DispatchEvent(std::make_shared<HoroscopeItemEvent>(HoroscopeItemEvent::CLOSE));
}

void PopBlessComposeTip::Clear() { node().destroy(); }
