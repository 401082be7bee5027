// One step of the login: a request, a table or a load. LoginTaskManager starts the steps one after
// the other and shows their progress. A step ends when its answer is there, whatever that says;
// judging it is up to whoever runs the chain.
#pragma once

class LoginTask : public std::enable_shared_from_this<LoginTask> {
 public:
  using OnTaskFinish = Delegate<void(const std::shared_ptr<LoginTask>& task)>;

  explicit LoginTask(float processMax = 1) : mProcessMax(processMax) {}
  virtual ~LoginTask() = default;

  virtual void Destroy() {}                               // drops what it listens to
  virtual void StartTask(const OnTaskFinish& callback) {  // overrides call this first
    onTaskFinish = callback;
  }
  virtual void TaskFinished();
  void Fail();              // ends it without what it fetches
  virtual void Update() {}  // each frame while it is the running one

  float processMax() const { return mProcessMax; }  // its weight among the others
  float curProcess() const { return mCurProcess; }
  bool failed() const { return mFailed; }  // without what it fetches nobody can play

 protected:
  OnTaskFinish onTaskFinish;
  float mProcessMax;
  float mCurProcess = 0;
  bool mFailed = false;
  DESCRIBED(LoginTask)
};
