namespace Torvane0.Outgame;

/// <summary>The pets of one row of the list.</summary>
public readonly record struct PetTrioData(PetInfoEntity[] Datas);

/// <summary>Cuts pets into rows.</summary>
public static class PetTrioDataExtension
{
    public static PetTrioData[] ToPetTrioDatas(this IEnumerable<PetInfoEntity> pets) =>
        [.. pets.Chunk(3).Select(row => new PetTrioData(row))];
}
