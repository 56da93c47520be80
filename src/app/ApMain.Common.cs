using Quorvane.Audio;

namespace Quorvane.App;

// What all screens use and that is loaded once.
public partial class ApMain
{
    private void LoadCommon()
    {
        CmnPool.SetupSystem();
        CmnResource.CreateInstance();
        m_font = CmnResource.Instance.CreateSysFontUnicode(kFontCapacity);
        CmnSound.LoadSe();
    }

    private void ReleaseCommon()
    {
        m_font = null;
        CmnResource.ReleaseInstance();
        CmnPool.TearDownSystem();
    }
}
