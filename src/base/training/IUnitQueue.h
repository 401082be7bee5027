// What barracks and spell factories have in common: units in training, one after another.
#pragma once

class TrainingBar;
enum QELObjectID : int;

class IUnitQueue {
 public:
  virtual int totalTime() const = 0;                 // seconds until the queue is done
  virtual int curUnitNum() const = 0;                // the room that its units take
  virtual Ref<TrainingBar> trainingBar() const = 0;  // above the building, while one is trained
  virtual const std::vector<QELObjectID>& availableList() const = 0;
  virtual const std::vector<QELObjectID>& unavailableList() const = 0;  // from a higher level on

 protected:
  ~IUnitQueue() = default;
};
