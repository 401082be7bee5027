/*
 * Describes an item entry with its icon, quality, number and time, and the server event that
 * belongs to it: the event is given an item guid and a building id, and its reply has a code, a
 * build list and an item.
 */
#include "base_ui/BOAccItem.h"

DESCRIBE(BOAccItem, Component) {
  PARTS(usePresetQuality, sprQuality, sprIcon, txtNum, icontext, txtTime);
  HANDLERS(OnClick);
}

void BOAccItem::Init(const std::string& /*code*/, const ItemDlg& /*callback*/) { NOT_BUILT(); }

void BOAccItem::RefreshUI() { NOT_BUILT(); }

void BOAccItem::Reposition() { NOT_BUILT(); }

void BOAccItem::OnClick() { NOT_BUILT(); }

DESCRIBE(BOAccItem::UseAccItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void BOAccItem::UseAccItemEvent::SetData(const std::string& /*item_guid*/, int /*build_id*/) {
  NOT_BUILT();
}

std::shared_ptr<BOAccItem::UseAccItemEvent::ServerData> BOAccItem::UseAccItemEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(BOAccItem::UseAccItemEvent::ServerData) { FIELDS(code, build_list, item); }
