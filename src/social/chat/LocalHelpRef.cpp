/*
 * Keeps one counter for each message id in a plain list, searched from the front.
 */
#include "social/chat/LocalHelpRef.h"

DESCRIBE(HelpCountRef) { FIELDS(mid, cnt); }

DESCRIBE(LocalHelpRef) { FIELDS(msgs); }

std::shared_ptr<HelpCountRef> LocalHelpRef::GetRef(const std::string& id) const {
  const auto found = std::ranges::find(msgs, id, &HelpCountRef::mid);
  return found == msgs.end() ? nullptr : *found;
}

void LocalHelpRef::AddId(const std::string& id) {
  std::shared_ptr<HelpCountRef> help = GetRef(id);
  if (!help) {
    help = msgs.emplace_back(std::make_shared<HelpCountRef>());
    help->mid = id;
  }
  // The entry is shared with the list, so this changes the stored count; a new id goes from 0 to
  // 1.
  ++help->cnt;
}

void LocalHelpRef::RemoveId(const std::string& id) {
  std::erase_if(msgs, [&](const auto& help) { return help->mid == id; });
}
