/*
 * Part of BuildingInfoUI for wall runes, including two handlers that the class description lists
 * by name.
 */
#include "base_ui/BuildingInfoUI.h"

void BuildingInfoUI::InitWallRune() { NOT_BUILT(); }

std::shared_ptr<Conf::WallRuneConf> BuildingInfoUI::UpConf() { NOT_BUILT(); }

bool BuildingInfoUI::SendUpWallRuneEvent() { NOT_BUILT(); }

void BuildingInfoUI::OnConfirmBuyRune(const std::string& /*sResult*/) { NOT_BUILT(); }

void BuildingInfoUI::OnCloseClickV2() { NOT_BUILT(); }
