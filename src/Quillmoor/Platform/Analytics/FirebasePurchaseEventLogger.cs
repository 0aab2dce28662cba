namespace Quillmoor;

/// <summary>What players buy.</summary>
public static class FirebasePurchaseEventLogger
{
    private static readonly string[] PayUser_EventIDList =
    [
        "pay_user_grade_E_count", "pay_user_grade_D_count", "pay_user_grade_C_count",
        "pay_user_grade_B_count", "pay_user_grade_A_count", "pay_user_grade_S_count",
    ];

    /// <summary>The most that buyers of a grade spend on a day, in US dollars; the last grade has no limit.</summary>
    private static readonly float[] PayUser_UpperLimitList = [50, 100, 300, 500, 1000];

    public enum PurchaserGrade
    {
        Grade_E,
        Grade_D,
        Grade_C,
        Grade_B,
        Grade_A,
        Grade_S,
        MAX,
    }

    public static void FirstPurchaser() => FirebaseEventCommonProcedure.LogFirebaseEvent("FirstPurchaser");

    public static void FreePurchaseHero() => FirebaseEventCommonProcedure.LogFirebaseEvent("FreePurchase_Hero");

    public static void FreePurchaseEquip() => FirebaseEventCommonProcedure.LogFirebaseEvent("FreePurchase_Equipment");

    /// <summary>Reaches every grade up to that of the day's sum.</summary>
    /// <param name="boughtToday">This purchase included.</param>
    /// <param name="price">Of this purchase.</param>
    public static void PurchaseEventLogger(IEnumerable<CashShopSpec> boughtToday, string currency, decimal price)
    {
        PurchaserGrade reached = GetPurchaserGrade(boughtToday.Sum(bought => bought.PriceUSD));
        for (PurchaserGrade grade = 0; grade <= reached; grade++)
            FirebaseEventCommonProcedure.LogFirebaseEvent($"{PayUser_EventIDList[(int)grade]}_{currency}",
                new() { ["currency"] = currency, ["value"] = (double)price });
    }

    public static PurchaserGrade GetPurchaserGrade(float amount)
    {
        int grade = Array.FindIndex(PayUser_UpperLimitList, limit => amount <= limit);
        return grade < 0 ? PurchaserGrade.Grade_S : (PurchaserGrade)grade;
    }
}
