namespace Torvane0.Ingame;

/// <summary>Vibration, for players who have switched it on.</summary>
public static class HandheldExtension
{
    public static void Vibrate()
    {
        if (PlayerDatas.PlayerEntity.IsEnableVibration)
            Device.Vibrate();
    }
}
