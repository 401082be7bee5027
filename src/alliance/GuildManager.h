/*
 * Declares the guild manager component and the int-backed GuildOperate type.
 */
#pragma once

#include "engine/object/Component.h"

enum class GuildOperate : int {};

class GuildManager : public Component {
 public:
  DESCRIBED(GuildManager)
};
