# Sourced by the commands: installs missing system libraries for drawing, or names them if it isn't allowed to.
native_packages_missing() {
    # On Debian, ldconfig is in a folder that only root has in its PATH. Without ldconfig, nothing counts as missing.
    local libraries; libraries=$(PATH=$PATH:/usr/sbin:/sbin ldconfig -p 2>/dev/null) || return 1
    for library in libGL.so.1 libEGL.so.1 libGLESv2.so.2 libfontconfig.so.1; do
        [[ $libraries == *"$library"* ]] || return 0
    done
    # The drivers are in /usr/lib/x86_64-linux-gnu on Debian, in /usr/lib64 on Fedora and openSUSE, and in /usr/lib on Arch.
    for drivers in "/usr/lib/*/dri/*_dri.so" "/usr/lib/*/libgallium*" "/usr/lib*/dri/*_dri.so" "/usr/lib*/libgallium*"; do
        compgen -G "$drivers" > /dev/null && return 1
    done
    return 0
}
if [ "$(uname)" = Linux ] && native_packages_missing; then
    packages="libgl1 libegl1 libgles2 libgl1-mesa-dri libfontconfig1"
    if [ "$(id -u)" = 0 ] && command -v apt-get > /dev/null; then
        apt-get update -qq && apt-get install -y -qq $packages > /dev/null
    else
        echo "Drawing needs some system libraries; on Debian: apt-get install $packages" >&2
    fi
fi
