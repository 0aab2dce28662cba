namespace Quillmoor;

public static class BattlePowerTextProcedure
{
    private const int LeastInThousands = 1_000_000;

    public static string BattlePowerText(int battlePower) => battlePower < LeastInThousands
        ? battlePower.ToString(CultureInfo.InvariantCulture)
        : string.Create(CultureInfo.InvariantCulture, $"{battlePower / 1000}[FF0000]K[-]");
}
