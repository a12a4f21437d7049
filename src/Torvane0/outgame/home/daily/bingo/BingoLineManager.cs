/*
 * Creates one BingoLine for each line type and passes each entry of Data on to the line it names.
 */
namespace Torvane0.Outgame;

public readonly record struct BingoLineManagerData(BingoLineData[] BingoLineDatas);

/// <summary>The eight lines over a card.</summary>
public sealed class BingoLineManager : Component
{
    private BingoLine[] _lines = [];

    public ReactiveProperty<BingoLineManagerData> Data { get; } = new(new([]));

    protected override Node Layout()
    {
        // The enum value doubles as the index later, so the values must run from 0 without gaps.
        _lines = [.. Enum.GetValues<BingoLineType>().Select(type => Node.Create(new BingoLine(type)))];
        return FullScreen([.. _lines]);
    }

    protected override void OnCreate() =>
        Data.Subscribe(data => Array.ForEach(data.BingoLineDatas, line => _lines[(int)line.BingoLineType].Data.Value = line)).AddTo(this);
}
