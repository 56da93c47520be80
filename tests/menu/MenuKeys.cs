using Quorvane.Tests.Stg;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Tests.Menu;

/// <summary>Walks through the menus by keys: one letter a key, each followed by time for windows to open and buttons to slide.</summary>
internal sealed class MenuKeys
{
    private const int kSettleFrames = 24;

    private readonly PlayerHands m_hands = new();

    public void Press(string keys)
    {
        foreach (char key in keys)
        {
            m_hands.Buttons.Add(key switch
            {
                'L' => Button.kDirLeft, 'R' => Button.kDirRight, 'U' => Button.kDirUp, 'D' => Button.kDirDown,
                'A' => Button.kA, 'P' => Button.kPause, _ => Button.kB,
            });
            Settle();
        }
    }

    public void Settle()
    {
        for (int i = 0; i < kSettleFrames; i++)
        {
            m_hands.Sample();
            m_hands.Buttons.Clear();
            MenuRoad.RunFrame(isShown: false);
        }
    }
}
