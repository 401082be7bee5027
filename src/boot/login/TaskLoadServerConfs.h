// The login steps that load configuration tables: all of them, or a single one.
#pragma once

#include "boot/login/LoginTask.h"
#include "config/core/AConf.h"

// Every released table, one after the other.
class TaskLoadServerConfs : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  void Update() override;

 private:
  static constexpr int TablesPerFrame = 12;

  void OnLoadAssetsComplete();

  int mCurIdx = 0;
  bool bContinueLoad = false;
  std::vector<Conf::AConf*> cnfMgrs;
  DESCRIBED(TaskLoadServerConfs)
};

// Makes the fresh index of the tables the one that is kept on this device.
class TaskSaveKeysToFile : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;
  void Update() override;
  DESCRIBED(TaskSaveKeysToFile)
};

// A single table.
class TaskLoadConf : public LoginTask {
 public:
  using LoginTask::LoginTask;
  void StartTask(const OnTaskFinish& callback) override;

 protected:
  virtual Conf::AConf* conf() const = 0;  // none when there is nothing to load
  DESCRIBED(TaskLoadConf)
};

class TaskLoadAvatarConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadAvatarConfs)
};

class TaskLoadBanConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadBanConfs)
};

class TaskLoadBuildingConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadBuildingConfs)
};

class TaskLoadConfKeys : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadConfKeys)
};

class TaskLoadGameConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadGameConfs)
};

class TaskLoadHeroConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadHeroConfs)
};

class TaskLoadHeroSkillConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadHeroSkillConfs)
};

class TaskLoadLangConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadLangConfs)
};

class TaskLoadTownLimitedConfs : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskLoadTownLimitedConfs)
};

class TaskGetBlessingConf : public TaskLoadConf {
 public:
  using TaskLoadConf::TaskLoadConf;

 private:
  Conf::AConf* conf() const override;
  DESCRIBED(TaskGetBlessingConf)
};
