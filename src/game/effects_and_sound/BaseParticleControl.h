// The effect of a hero's skill, from a pool: it goes with its target, plays all particles, scripts
// and animators below it together, and gives itself back on the fixed step when its time is over.
#pragma once

#include "engine/object/Component.h"
#include "ui/events/NewEventDispatcher.h"

class Node;
class Particles;
class QELObject;
class Routine;
class StateAnimator;

// Nothing makes one here.
class BaseParticleScript : public Component {
 public:
  bool isStop = false;
  float stopTime = -1;  // above 0 it stops so many seconds after Play

  virtual void Play();
  virtual void Stop();
  virtual void Pause();
  virtual void Init();
  virtual void Close();

 private:
  Routine WaitAndStop();
  DESCRIBED(BaseParticleScript)
};

class BaseParticleControl : public Component {
 public:
  using onCompleteDelegate = Action;

  bool isAlways = false;                      // until its owner ends it
  bool local = true;                          // below the target; else beside it
  std::vector<Ref<Particles>> NeedCloseList;  // whose emission Close ends; by default all
  std::vector<Ref<StateAnimator>> Animators;
  float clearTime = 0;  // seconds until it clears itself
  float completeTime = 0.5f;
  onCompleteDelegate onComplete;

  void onWake() override;
  void onDestroy() override;
  virtual void SetAttr();
  virtual void InitAndStart(Node* target);
  virtual void InitAndStart(Node* target, Vec3 position);
  virtual void InitAndStart(QELObject* target);
  virtual void StartPlay();
  void onStep() override;
  virtual void Pause();
  virtual void Play();
  virtual void Stop();
  virtual void Close();
  virtual void Open();
  virtual void Clear(float time);  // so many seconds from now
  virtual void SetSpeed(float speed);
  virtual void EndParticle();
  virtual void Destroy();
  virtual void Destroy(float time);

  void DispatchEvent(const std::shared_ptr<NewBaseEvent>& evt);
  void AddEventListener(const std::string& type,
                        const NewEventDispatcher::NewEventDelegate& listener);
  void RemoveEventListener(const std::string& type,
                           const NewEventDispatcher::NewEventDelegate& listener);
  void RemoveEventListeners(const std::string& type);
  void RemoveEventListeners();

 protected:
  Node* ParentFor(Node* target) const;

  std::vector<Ref<Particles>> ParticleArr;  // all below it
  std::vector<Ref<BaseParticleScript>> PScriptArr;
  bool isInit = false;
  bool isStop = true;  // or paused
  bool toBeClear = false;
  float clearTimeCount = 0;
  float completeTimeCount = -1;  // until it first plays
  float currSpeed = 1;
  Ref<NewEventDispatcher> mDispatcher;
  std::vector<Ref<StateAnimator>> animators;  // found below it
  DESCRIBED(BaseParticleControl)
};
