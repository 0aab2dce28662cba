namespace Quillmoor;

public static class BattlePowerTextProcedure
{
    public static string BattlePowerText(int battlePower) => battlePower < ClientConstants.BattplePowerSimplifyLimit
        ? battlePower.ToString(CultureInfo.InvariantCulture)
        : (battlePower / ClientConstants.BattplePowerSimplifyUnit).ToString(CultureInfo.InvariantCulture)
            + ClientConstants.BattplePowerSimplifyCharacter;
}
