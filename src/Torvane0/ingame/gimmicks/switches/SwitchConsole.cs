/*
 * Builds one body for each SwitchConsoleType and shows the one that matches Type. A completed long
 * tap flips IsOn, whose setter updates the bodies and sends the belt and laser events with this
 * lever's Id; a LaserStatue with the same id then turns.
 */
namespace Torvane0.Ingame.Gimmick;

/// <summary>A lever. Each write of its state, the first one too, reverses its belts and turns its lasers on this client.</summary>
[Prefab(PrefabsType.SwitchConsole, BuiltIn = true)]
public sealed class SwitchConsole : LongTapObject
{
    private SwitchConsoleBody[] _bodies = [];

    public int Id { get; set; }

    public SwitchConsoleType Type
    {
        get;
        set
        {
            field = value;
            foreach (var body in _bodies)
                body.SetActive(body.Type == value);
        }
    }

    public bool IsOn
    {
        get;
        set
        {
            // Equal values are not filtered out, so writing true twice turns the lasers twice. Id
            // must be set beforehand, as it goes out with the events.
            field = value;
            foreach (var body in _bodies)
                body.IsOn = value;

            GlobalEventDispatcher.InvokeAfterInit(DispatchEventType.ChangeSwitchBelt, Lifetime, Id).Forget();
            GlobalEventDispatcher.InvokeAfterInit(DispatchEventType.ChangeSwitchLaser, Lifetime, Id).Forget();
        }
    }

    public override Vector3 LocalPositionFor3D(bool isOn) => GimmickArt.Foot(isOn);

    protected override Node Layout()
    {
        _bodies = [.. Enum.GetValues<SwitchConsoleType>().Select(type => Node.Create(new SwitchConsoleBody(type)))];
        return new Node("", [.. _bodies.Select(body => body.Node)]);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // Goes through the setter to hide the other bodies, which Layout must have built by now.
        Type = SwitchConsoleType.Normal;
        ProgressMaxValue = 40;
        OnCompleteCB = _ =>
        {
            IsOn = !IsOn;
            GimmickArt.PlaySe("se_wall_btn");
        };
    }
}
