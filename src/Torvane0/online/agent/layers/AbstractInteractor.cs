namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Core.Usecase;

/// <summary>An operation as a way in for its request and a stream of its response.</summary>
public interface IUseCase<TRequest, TResponse>
{
    IObserver<TRequest> OnRequest { get; }

    Observable<TResponse> OnResponse { get; }
}

/// <summary>Handles each request at once, inside the call that passes it in.</summary>
public abstract class AbstractInteractor<TRequest, TResponse> : IUseCase<TRequest, TResponse>, IObserver<TRequest>
{
    private readonly Subject<TRequest> handleStream = new();

    protected AbstractInteractor() => handleStream.Subscribe(Handle, _ => { });

    public IObserver<TRequest> OnRequest => this;

    public Observable<TResponse> OnResponse => responseStream;

    protected readonly Subject<TResponse> responseStream = new();

    void IObserver<TRequest>.OnNext(TRequest value) => handleStream.OnNext(value);

    void IObserver<TRequest>.OnError(System.Exception error) => handleStream.OnCompleted(error);

    void IObserver<TRequest>.OnCompleted() => handleStream.OnCompleted();

    protected abstract void Handle(TRequest request);

    protected void AnswerWith(Observable<TResponse> trigger) => trigger.Subscribe(responseStream.OnNext, responseStream.OnCompleted);
}
