/*
 * Stacks the broadcast widgets under its node from the top down. They are read afresh from the
 * children at each call, so a widget takes part once it is attached there, and children without a
 * MsgGlobal are passed over.
 */
#include "social/broadcast/UIGlobalMsgGrid.h"

#include "engine/object/Node.h"
#include "social/legacy_chat/MsgGlobal.h"

DESCRIBE(UIGlobalMsgGrid, Component) { PARTS(sorted); }

std::vector<Ref<MsgGlobal>> UIGlobalMsgGrid::getMessages() const {
  std::vector<Ref<MsgGlobal>> messages;
  for (const Node* const child : node().children()) {
    if (auto* const message = child->get<MsgGlobal>()) messages.push_back(message);
  }
  return messages;
}

void UIGlobalMsgGrid::reposition() {
  std::vector<Ref<MsgGlobal>> messages = getMessages();
  if (sorted) {  // the newest first
    // Stable, so broadcasts shown at the same moment keep their order as children.
    std::ranges::stable_sort(messages, std::greater(),
                             [](const Ref<MsgGlobal>& one) { return one->ShownAt(); });
  }
  float top = 0;
  for (const Ref<MsgGlobal>& message : messages) {
    const float height = message->calculateHeight();
    message->node().localPosition({0, top, 0});
    // Down is negative: heights of 30 and 50 put the tops at 0 and -30, and the next one at -80.
    top -= height;
  }
}
