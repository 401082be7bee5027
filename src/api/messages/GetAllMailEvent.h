// The player's inbox and the news. Both go into the player manager's lists.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class GetAllMailEvent : public ZVSnsEvent {
 public:
  void setData();
  void getData();

 private:
  static constexpr const char* api_name = "message.getUserMessages";
  DESCRIBED(GetAllMailEvent)
};

// Opens mails and takes what is in them. The busy mask covers the screen until the reply is read.
class ReadMailEvent : public ZVSnsEvent {
 public:
  std::string MailID;  // of a single one

  void setData(const std::vector<std::string>& mailIDList);
  void setData(const std::string& mailID);
  bool getData();

 private:
  static constexpr const char* api_name = "message.readMessages";
  DESCRIBED(ReadMailEvent)
};

class GetNewsByLangEvent : public ZVSnsEvent {
 public:
  void setData();
  bool getData();  // false without any news

 private:
  static constexpr const char* api_name = "message.getSystemNews";
  DESCRIBED(GetNewsByLangEvent)
};
