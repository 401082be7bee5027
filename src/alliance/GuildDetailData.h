/*
 * Declares the detail records of a guild and of its members.
 */
#pragma once

struct GuildDetailData {
  DESCRIBED(GuildDetailData)
};

struct GuildMemberDetailData {
  DESCRIBED(GuildMemberDetailData)
};
