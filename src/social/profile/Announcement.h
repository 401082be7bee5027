// A piece of news.
#pragma once

struct Announcement {
  enum class announceType : int { Normal = 0, Shop = 1 };

  std::string ID;
  announceType Type_ = announceType::Normal;
  std::string Title, Message;
  int TimeStamp = 0;
  int DisplayWeight = 0;  // the heaviest stands first
  DESCRIBED(Announcement)
};
