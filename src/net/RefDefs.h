/*
 * Declares the chat callback types, scoped within RefDefs.
 */
#pragma once

struct RefDefs {
  struct chatException {
    DESCRIBED(chatException)
  };
  struct chatReceivedArguments {
    DESCRIBED(chatReceivedArguments)
  };
  DESCRIBED(RefDefs)
};
