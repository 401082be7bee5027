// How a screen or a manager asks the backend for what the player wants:
//
//   const auto request = std::make_shared<ExchangeResEvent>();
//   request->SetData(RESOURCE_Gold, amount);
//   request->WhenRefused({this, &MyScreen::ShowButton});  // what else is to be undone
//   askBackend(this, request, [this](const auto& answered) { take(*answered->Data()); });
//
// The function runs when the backend has agreed, unless its owner is gone by then. Until the answer
// comes, nothing can be touched, and the same operation is not sent twice. When the backend refuses
// or stays silent, the player reads why and can go on. What he has earned is uploaded first.
//
// Which form:
//   askBackend                                 he has asked for it and waits
//   askBackendForAnyAnswer                     the same, with other words for refusals, or none
//   askInBackground(owner, request, answered)  he may not even know that something is fetched
//   askInBackground(request)                   an upload: only its refusal is worth a word
//   askForListeners(request)                   the reply is read where all replies are heard, or by
//                                              the request itself, and so are refusals
// Only the session's own uploads and reports of errors go to ZVSnsProxy directly: nothing must be
// uploaded before them.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// A new request, filled by its own setData: requestWith<GetBattleLogEvent>(battleId).
template <class Request, class... Args>
std::shared_ptr<Request> requestWith(const Args&... args) {
  const auto request = std::make_shared<Request>();
  if constexpr (requires { request->setData(args...); }) {
    request->setData(args...);
  } else if constexpr (requires { request->SetData(args...); }) {
    request->SetData(args...);
  } else {
    static_assert(sizeof...(Args) == 0, "the request takes other parameters");
  }
  return request;
}

// False when the same is being asked already: nothing is sent then.
bool askBackendFor(const std::shared_ptr<ZVSnsEvent>& request, const ZVSnsEvent::SnsDlg& agreed);

// The same for who has words of his own for refusals: the function hears of them, too. Requests
// that deal with their replies themselves need none.
bool askBackendForAnyAnswer(const std::shared_ptr<ZVSnsEvent>& request,
                            const ZVSnsEvent::SnsDlg& answered = {});

// What the player does not wait for: touches go on, and the function also hears of refusals.
void askInBackgroundFor(const std::shared_ptr<ZVSnsEvent>& request,
                        const ZVSnsEvent::SnsDlg& answered);

// The player only hears of it when the backend refuses.
void askInBackground(const std::shared_ptr<ZVSnsEvent>& request);

// Whoever listens to the replies deals with this one, whatever it says.
void askForListeners(const std::shared_ptr<ZVSnsEvent>& request);

// For requests that go out one at a time: false once it was answered, refused or given up.
bool isAwaited(const std::weak_ptr<ZVSnsEvent>& request);

// Tells why the backend did not do it: in its words, or in ours for that code. askBackend does so
// by itself; this is for refusals that stand within an answer.
void tellRefusal(std::string reason, int code);
void tellRefusal(const ZVSnsEvent& answered);  // if it was refused

// Gives the function the request in its own class.
template <class Request, class Function>
ZVSnsEvent::SnsDlg answerOf(const Owner& owner, Function function) {
  return {owner, [function](const std::shared_ptr<ZVSnsEvent>& answered) {
            function(std::static_pointer_cast<Request>(answered));
          }};
}

template <class Request, class Function>
bool askBackend(const Owner& owner, const std::shared_ptr<Request>& request, Function agreed) {
  return askBackendFor(request, answerOf<Request>(owner, agreed));
}

template <class Request, class Function>
bool askBackendForAnyAnswer(const Owner& owner, const std::shared_ptr<Request>& request,
                            Function answered) {
  return askBackendForAnyAnswer(request, answerOf<Request>(owner, answered));
}

template <class Request, class Function>
void askInBackground(const Owner& owner, const std::shared_ptr<Request>& request,
                     Function answered) {
  askInBackgroundFor(request, answerOf<Request>(owner, answered));
}
