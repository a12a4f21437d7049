namespace Torvane0.Ingame.Gimmick;

/// <summary>A gimmick that counts towards clearing a tower floor.</summary>
public interface ICompleteCountable
{
    bool IsCompleted { get; }
}
