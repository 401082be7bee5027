/*
 * Declares LoginTask, the common base of the steps in the login chain.
 */
#pragma once

struct LoginTask {
  /* Virtual, so that deleting a derived task through a LoginTask pointer also destroys the derived
     part. */
  virtual ~LoginTask() = default;
  DESCRIBED(LoginTask)
};
