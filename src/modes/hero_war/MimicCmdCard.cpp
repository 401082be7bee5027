/*
 * Shows one MimicCmd as a row of a scrolling list by putting its Report() into the label; without
 * a label or a command the row stays as it is.
 */
#include "modes/hero_war/MimicCmdCard.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "modes/hero_war/MimicWarData.h"

namespace MimicWar {

DESCRIBE(MimicCmdCard, ZVTools::ScrollItem) { PARTS(txtMsg); }

void MimicCmdCard::Init(const Value& dt, int idx) {
  ScrollItem::Init(dt, idx);
  if (!txtMsg) txtMsg = node().find<Label>("txtMsg");
  const auto cmd = dt.as<std::shared_ptr<MimicCmd>>();
  if (txtMsg && cmd) txtMsg->text(cmd->Report());
}

}  // namespace MimicWar
