/*
 * Gives the caller's side of each operation: a record takes the interactor's OnResponse when it is
 * built and exposes it through IPrecenter. MatchingAgent puts that stream into the AgentRequest,
 * so the values pass through unchanged. Nothing is buffered here, and a subscriber that comes
 * after the answer misses its value.
 */
using Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.Usecase;

namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.InterfaceAdapter.Precenter;

/// <summary>The side of an operation that its caller listens to.</summary>
public interface IPrecenter<TResponse>
{
    Observable<TResponse> OnResponse { get; }
}

/// <inheritdoc/>
public abstract record BasePrecenter<TResponse>(Observable<TResponse> OnResponse) : IPrecenter<TResponse>;

/// <summary>
/// The base record stores the stream, so each read of OnResponse gives the same one.
/// </summary>
public sealed record ConnectPrecenter(ConnectInteractor Usecase) : BasePrecenter<ConnectResponse>(Usecase.OnResponse);

public sealed record DisconnectPrecenter(DisconnectInteractor Usecase) : BasePrecenter<Unit>(Usecase.OnResponse);

public sealed record RandomMatchingPrecenter(RandomMatchingInterractor Usecase) : BasePrecenter<Unit>(Usecase.OnResponse);

public sealed record FriendMatchingPrecenter(FriendMatchingInteractor Usecase) : BasePrecenter<Unit>(Usecase.OnResponse);

public sealed record NotifyKickPrecenter(NotifyKickInteractor Usecase) : BasePrecenter<Unit>(Usecase.OnResponse);

public sealed record CancelMatchingPrecenter(CancelMatchingInteractor Usecase) : BasePrecenter<Unit>(Usecase.OnResponse);

public sealed record PublishUniqueRoomIdPrecenter(PublishUniqueRoomIdInteractor Usecase)
    : BasePrecenter<PublishUniqueRoomIdResponse>(Usecase.OnResponse);
