namespace Quillmoor;

/// <summary>The part of the colour markup that works on labels.</summary>
public static class LabelBBCode
{
    extension(BBCodeProcedure)
    {
        /// <summary>Moves the label's colour into its text, so that the coloured parts show exactly their own.</summary>
        public static void ReconfigureBBCodeWithinColor(Label label)
        {
            if (BBCodeProcedure.GetBBCodeTypeInTheString(label.Text) == BBCodeType.Invalid) return;
            Color own = label.Color;
            label.Color = Color.White;
            label.Text = BBCodeProcedure.AddColorExceptBBCodedString(own.R, own.G, own.B, label.Text);
        }
    }
}
