/*
 * Writes a battle power in full below the limit; from the limit itself upwards it is divided by
 * the unit and gets the character appended.
 */
namespace Quillmoor;

public static class BattlePowerTextProcedure
{
    public static string BattlePowerText(int battlePower) => battlePower < ClientConstants.BattplePowerSimplifyLimit
        ? battlePower.ToString("#,##0", CultureInfo.CurrentCulture)
        : (battlePower / ClientConstants.BattplePowerSimplifyUnit).ToString("#,##0", CultureInfo.CurrentCulture)
            + ClientConstants.BattplePowerSimplifyCharacter;
}
