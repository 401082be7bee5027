/*
 * Declares the AgreementManager component and its AgreementConf record, which lives at namespace
 * scope behind an alias.
 */
#pragma once

#include "engine/object/Component.h"

/* Declared ahead so that the alias in the class can name it before its definition. */
struct AgreementManager_AgreementConf;

class AgreementManager : public Component {
 public:
  using AgreementConf = AgreementManager_AgreementConf;
  DESCRIBED(AgreementManager)
};

struct AgreementManager_AgreementConf {
  DESCRIBED(AgreementManager_AgreementConf)
};
