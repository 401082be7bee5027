/*
 * Describes two views for a player without a running ladder: one with a start time and a ladder
 * area, the other with texts for promotion and diamonds. Both are opened with the same LadderData
 * type, and the first also overrides the frame hook.
 */
#include "alliance/UpwardsNotStartViewUI.h"

DESCRIBE(UpwardsNotStartViewUI, Component) { PARTS(txtStartTime, rootLadderView); }

void UpwardsNotStartViewUI::Open(const std::shared_ptr<LadderData>& /*data*/) { NOT_BUILT(); }

void UpwardsNotStartViewUI::Close() { NOT_BUILT(); }

void UpwardsNotStartViewUI::UpdateLeftTime() { NOT_BUILT(); }

void UpwardsNotStartViewUI::onFrame() { NOT_BUILT(); }

DESCRIBE(UpwardsNoLadderViewUI, Component) { PARTS(texName, texBg, txtPropmption, txtDiamond); }

void UpwardsNoLadderViewUI::Open(const std::shared_ptr<LadderData>& /*data*/) { NOT_BUILT(); }

void UpwardsNoLadderViewUI::Refresh() { NOT_BUILT(); }

void UpwardsNoLadderViewUI::Close() { NOT_BUILT(); }

void UpwardsNoLadderViewUI::SetGoldAndFood() { NOT_BUILT(); }
