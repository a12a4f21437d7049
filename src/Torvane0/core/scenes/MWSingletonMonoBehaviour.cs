namespace Torvane0.Core;

/// <summary>A manager that exists once and survives scene loads. An override of <see cref="OnCreate"/> must call the base.</summary>
public abstract class MWSingletonMonoBehaviour<T> : Component where T : MWSingletonMonoBehaviour<T>, new()
{
    private const string TemplateFolder = "Prefabs/SingletonManager/";

    private static T? _instance;

    /// <summary>
    /// The instance: found in the scene, or made. It is null only where nothing may be made: on a worker, or after quitting.
    /// </summary>
    public static T I
    {
        get
        {
            if (!_instance.IsAlive)
            {
                _instance = MainThread.IsCurrent ? Scene.Find<T>(includeInactive: true) ?? Create() : null;
            }

            return _instance!;
        }
    }

    protected override void OnCreate()
    {
        if (I == this)
        {
            Node.KeepAcrossScenes = true;
            return;
        }

        if (ApplicationExtension.IsEditor)
        {
            Debug.LogError($"Singleton重複検知: {Name}");
        }

        Node.Destroy();
    }

    private static T? Create()
    {
        var instance = Templates.Find(TemplateFolder + typeof(T).Name)?.Instantiate<T>();
        if (instance is null && !App.HasQuit)
        {
            instance = Node.Create<T>();
            instance.Node.Name = $"{typeof(T).FullName}-Singleton";
        }

        // A layout that starts inactive has had no creation hook yet.
        instance?.Node.KeepAcrossScenes = true;
        return instance;
    }
}
