#pragma once

struct Announcement {
  enum class announceType : int {};
  DESCRIBED(Announcement)
};
