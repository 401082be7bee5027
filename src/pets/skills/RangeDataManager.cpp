/*
 * Reads a text column into a table of id ranges with a value each, and looks values up by id.
 * RangeDataManager::New hands each piece of the text to rangeOf and collects the results in their
 * written order, which RangeDataConf then searches from the front.
 */
#include "pets/skills/RangeDataManager.h"

#include "config/core/Rows.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

DESCRIBE(RangeIdConf) { FIELDS(start, end, val); }

DESCRIBE(RangeDataConf) { FIELDS(rangeIds); }

// Where ranges overlap the first one wins, so a special case must be written before the wider
// range around it.
std::shared_ptr<RangeIdConf> RangeDataConf::GetConf(QELObjectID id) const {
  const auto holds = [&](const std::shared_ptr<RangeIdConf>& range) { return range->HasId(id); };
  const auto found = std::ranges::find_if(rangeIds, holds);
  return found == rangeIds.end() ? nullptr : *found;
}

// With a value of 10 the rolls 0 to 9 resist and 10 to 99 do not. An id outside the table never
// resists.
bool RangeDataConf::IsOppoRate(QELObjectID id, int roll) const {
  const auto range = GetConf(id);
  return range && roll < range->val;
}

DESCRIBE(RangeDataManager) {}

// "AID_Footman,10" for one kind, "[AID_Footman,AID_Archer,10]" for a range.
static std::shared_ptr<RangeIdConf> rangeOf(const std::string& piece) {
  const bool isRange = piece.starts_with('[');
  std::string inside = piece;
  // If the closing bracket is missing, find gives npos and min cuts it to the size, so the rest of
  // the piece is taken.
  if (isRange) inside = piece.substr(1, std::min(piece.find(']'), piece.size()) - 1);
  std::vector<std::string> parts = text::split(inside, ',');
  std::erase(parts, "");
  const std::size_t ids = isRange ? 2 : 1;
  if (parts.size() < ids) return nullptr;
  int first = 0, last = 0, value = 0;
  const EnumType& kinds = enumOf<QELObjectID>();
  // For a single kind parts[ids - 1] is the front again, so start and end are equal.
  if (!kinds.parse(parts.front(), first) || !kinds.parse(parts[ids - 1], last)) return nullptr;
  // A missing or unreadable value counts as 0, which no roll from 0 up falls below.
  if (parts.size() > ids && !text::parse(parts[ids], value)) value = 0;
  const auto range = std::make_shared<RangeIdConf>();
  range->start = QELObjectID(first);
  range->end = QELObjectID(last);
  range->val = value;
  return range;
}

std::shared_ptr<RangeDataConf> RangeDataManager::New(const std::string& text) {
  const auto table = std::make_shared<RangeDataConf>();
  for (const std::string& piece : wordsOf(text)) {
    // Pieces with too few parts or an unknown id are dropped, and the others still count.
    if (const auto range = rangeOf(piece)) table->rangeIds.push_back(range);
  }
  return table;
}

}  // namespace Conf
