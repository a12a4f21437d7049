namespace Torvane0.Engine;

/// <summary>Gives one short buzz.</summary>
public interface IVibrator
{
    void Vibrate();
}
