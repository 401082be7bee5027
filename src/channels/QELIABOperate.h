/*
 * Declares an operation type and the polymorphic base of its requests.
 */
#pragma once

/* Declared ahead because the alias below needs the name before the definition. */
struct QELIABOperate_IRequest;

struct QELIABOperate {
  using IRequest = QELIABOperate_IRequest;
  DESCRIBED(QELIABOperate)
};

struct QELIABOperate_IRequest {
  virtual ~QELIABOperate_IRequest() = default;
  DESCRIBED(QELIABOperate_IRequest)
};
