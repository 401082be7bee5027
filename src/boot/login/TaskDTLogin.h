// The login steps that send a request: the server list, the device login, the player's data.
#pragma once

#include "boot/login/LoginTaskReply.h"

class DTLoginEvent;
class ZVSnsEvent;
class GetVirtualServersEvent;

// Fetches the server list and keeps the event for whoever lets the player choose.
class TaskGetVirtualServers : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;
  // Null until the reply has come.
  const std::shared_ptr<GetVirtualServersEvent>& VSEvent() const { return mVSEvent; }

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;

  std::shared_ptr<GetVirtualServersEvent> mVSEvent;
  DESCRIBED(TaskGetVirtualServers)
};

// Ends with the server's answer, be it yes or no; the owner has to judge it through DTLoingEvt.
class TaskDTLogin : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;
  // Its reply is not read yet.
  const std::shared_ptr<DTLoginEvent>& DTLoingEvt() const { return mDTLoginEvt; }

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;

  // Null until the reply has come. Shared, so the event outlives the step if the owner holds on to
  // it.
  std::shared_ptr<DTLoginEvent> mDTLoginEvt;
  DESCRIBED(TaskDTLogin)
};

// Fails when the reply yields no base of the player's own.
class TaskGetAllBuildData : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetAllBuildData)
};

// The server's time.
class TaskCreateSocket : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  // A time of 0 or less is skipped without failing the step.
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskCreateSocket)
};

// Takes the missions in through getData, whose result does not affect the outcome.
class TaskGetAllMissions : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetAllMissions)
};

// Works like TaskGetAllMissions, but waits for GetAllNewerMissionsEvent.
class TaskGetAllNewerMissions : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetAllNewerMissions)
};

// Ends when its event arrives, without reading the contents itself.
class TaskGetChallengeData : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetChallengeData)
};

// Copies avatar and title into the player; a profile with an error code does not stop the login.
class TaskGetProfileData : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetProfileData)
};

// Fails when getData turns the reply down, as the step for the base does with its own.
class TaskGetRoleVar : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetRoleVar)
};

// Ends on the arrival of its event, like TaskGetChallengeData.
class TaskGetSinglePlayData : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetSinglePlayData)
};

// The configuration of the ladder.
class TaskGetUpwardConfig : public LoginTaskReply {
 public:
  using LoginTaskReply::LoginTaskReply;

 private:
  void send() override;
  // Hands the sorted ladder to PlayerManager; a reply without one still ends the step.
  bool read(const std::shared_ptr<ZVSnsEvent>& evt) override;
  DESCRIBED(TaskGetUpwardConfig)
};
