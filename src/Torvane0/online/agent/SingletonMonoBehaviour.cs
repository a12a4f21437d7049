namespace Torvane0.Ostrel.PhotonMatchingAgent.Script.Utility;

/// <summary>A component that exists once and survives scene loads. An override of <see cref="OnCreate"/> must call the base.</summary>
public abstract class SingletonMonoBehaviour<T> : Component where T : SingletonMonoBehaviour<T>, new()
{
    private static T? _instance;

    public static T Instance =>
        _instance = _instance.IfAlive() ?? Scene.Find<T>(includeInactive: true) ?? new Node(typeof(T).Name).AddComponent(new T());

    protected override void OnCreate()
    {
        if (Instance == this)
            Node.KeepAcrossScenes = true;
        else
            Node.Destroy();
    }
}
